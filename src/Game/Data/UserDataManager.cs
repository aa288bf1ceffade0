namespace Game.Data;

/// <summary>The player: account, profile, marks and achievements.</summary>
public sealed partial class UserDataManager
{
    /// <summary>0 before the login.</summary>
    public long UserId => 0;
}
