/*
 * Base of ListGuildUserMember and ListGuildUserJoining, so a property added or renamed here
 * changes both kinds of row in GuildUsers.
 */
using QvApiModels.League;

namespace QvApiModels.Guild;

/// <summary>What the rows of members and applicants share.</summary>
public class ListGuildUser
{
    public long UserId { get; set; }
    public string? Nickname { get; set; }
    public int ThumbnailMetaId { get; set; }
    public int FrameMetaId { get; set; }
    public long Level { get; set; }
    public List<SeasonRecord>? SeasonRecordList { get; set; }
    public int BattlePower { get; set; }
}
