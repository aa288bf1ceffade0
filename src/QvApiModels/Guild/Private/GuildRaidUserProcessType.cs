namespace QvApiModels.Guild.Private;

/// <summary>Travels in <see cref="GuildRaidUserProcessRequest"/>.</summary>
public enum GuildRaidUserProcessType
{
    SeasonReward = 0,
}
