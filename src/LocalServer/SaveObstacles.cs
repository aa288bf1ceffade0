using LocalServer.Storage;
using Microsoft.Data.Sqlite;
using SQLitePCL;

namespace LocalServer;

/// <summary>Finds the obstacle behind a fault.</summary>
public static class SaveObstacles
{
    private const int UnixDiskFull = 28, UnixQuotaUsedUp = 122, WindowsDiskFull = unchecked((int)0x80070070), UnixReadOnlyDisk = 30;

    public static SaveObstacle Of(Exception fault)
    {
        for (Exception? cause = fault; cause != null; cause = cause.InnerException)
            if (Name(cause) is var obstacle and not SaveObstacle.None) return obstacle;
        return SaveObstacle.None;
    }

    private static SaveObstacle Name(Exception cause) => cause switch
    {
        SqliteException { SqliteErrorCode: raw.SQLITE_BUSY or raw.SQLITE_LOCKED } => SaveObstacle.InUse,
        SqliteException { SqliteErrorCode: raw.SQLITE_FULL } or IOException { HResult: UnixDiskFull or UnixQuotaUsedUp or WindowsDiskFull } => SaveObstacle.DiskFull,

        // Whoever has used up their quota cannot write either, and SQLite does not tell why.
        SqliteException { SqliteExtendedErrorCode: raw.SQLITE_IOERR_WRITE } => SaveObstacle.DiskFull,
        SqliteException { SqliteErrorCode: raw.SQLITE_READONLY or raw.SQLITE_CANTOPEN or raw.SQLITE_PERM } or UnauthorizedAccessException => SaveObstacle.ReadOnly,

        // On a disk that is read-only as a whole a file that exists opens, and only its lock fails.
        SqliteException { SqliteExtendedErrorCode: raw.SQLITE_IOERR_LOCK } or IOException { HResult: UnixReadOnlyDisk } => SaveObstacle.ReadOnly,
        NewerFileException => SaveObstacle.NewerGame,
        _ => SaveObstacle.None,
    };
}
