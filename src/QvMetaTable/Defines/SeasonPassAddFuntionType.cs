namespace QvMetaTable.Defines;

/// <summary>The extras that come with the season pass. The tables spell the name this way.</summary>
public enum SeasonPassAddFuntionType
{
    GuildAttendanceMoveAdd = 0,
    FleamarketFastAutoRewardTimeAdd = 1,
    SkyIslandTicketAdd = 2,
}
