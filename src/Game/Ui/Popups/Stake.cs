namespace Game.Ui.Popups;

/// <summary>What a "yes" takes from the player, which decides how it can be given.</summary>
public enum Stake
{
    None,

    /// <summary>Only a finger answers, never the Enter key.</summary>
    Spends,

    /// <summary>It cannot be taken back. The key is red, and nobody can press it before there was time to read.</summary>
    Loses,
}
