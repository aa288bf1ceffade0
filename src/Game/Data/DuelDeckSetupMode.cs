namespace Game.Data;

/// <summary>Which teams of the guild duel the player sets up.</summary>
public enum DuelDeckSetupMode
{
    /// <summary>Those that defend.</summary>
    EditMode,

    /// <summary>Those that attack.</summary>
    DeckSetupMode,
}
