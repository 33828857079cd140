export const linksSchema = `
  CREATE TABLE links (
    uuid TEXT PRIMARY KEY,
    owner INTEGER NOT NULL REFERENCES accounts,
    item TEXT UNIQUE,                       -- unknown until the linked folder itself was added
    key TEXT NOT NULL DEFAULT '',           -- of a folder's link, sealed
    expirationText TEXT NOT NULL DEFAULT 'never',
    expiration INTEGER NOT NULL DEFAULT 0,
    password TEXT NOT NULL DEFAULT '',      -- or 'notempty'
    passwordHashed TEXT NOT NULL DEFAULT '',
    salt TEXT NOT NULL DEFAULT '',
    downloadBtn INTEGER NOT NULL DEFAULT 1
  );
  CREATE TRIGGER linkDeleted AFTER DELETE ON links BEGIN
    INSERT OR IGNORE INTO gone VALUES (OLD.uuid, OLD.owner);
    DELETE FROM copies WHERE holder = OLD.uuid;
  END;
  CREATE TRIGGER linkedItemDeleted AFTER DELETE ON items BEGIN
    DELETE FROM links WHERE item = OLD.uuid;
  END;
`
