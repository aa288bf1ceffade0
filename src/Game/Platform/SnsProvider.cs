namespace Game.Platform;

/// <summary>By whose account a player signs in.</summary>
public enum SnsProvider
{
    GooglePlayGame,
    GameCenter,
    Facebook,
    SigninWithApple,
    Guest,
}
