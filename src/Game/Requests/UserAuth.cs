namespace Game.Requests;

/// <summary>Leads the player from the platform's account to the game server.</summary>
public sealed partial class UserAuth
{
    public void OnInitialize() { }

    public void OnDestroy() { }
}
