namespace Game.Features.Account;

/// <summary>Why the player is asked for a name.</summary>
public enum NicknameType
{
    /// <summary>The first one.</summary>
    None,

    /// <summary>Another one, which costs something.</summary>
    Change,
}
