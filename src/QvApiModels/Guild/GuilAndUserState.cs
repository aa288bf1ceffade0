namespace QvApiModels.Guild;

public enum GuilAndUserState
{
    None = 0,
    NotGuild = 1,
    InGuild = 2,
}
