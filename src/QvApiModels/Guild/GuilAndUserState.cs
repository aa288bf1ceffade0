namespace QvApiModels.Guild;

/// <summary>Whether the player is in a guild.</summary>
public enum GuilAndUserState
{
    None = 0,
    NotGuild = 1,
    InGuild = 2,
}
