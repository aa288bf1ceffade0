namespace LocalServer;

/// <summary>What keeps the players' file from being used, though nothing in it is damaged. The player can clear it away and try again.</summary>
public enum SaveObstacle
{
    /// <summary>None that the player could do anything about.</summary>
    None,

    /// <summary>Another program has it open: mostly the same game, started twice.</summary>
    InUse,

    DiskFull,

    /// <summary>The file or its folder may only be read.</summary>
    ReadOnly,

    /// <summary>A newer version of the game has written it.</summary>
    NewerGame,
}
