/*
 * Bundles a guild's record with its sorted member rows and its scores.
 */
using QvApiModels.Guild;
using GuildRecord = QvApiModels.Guild.Guild;
using Row = Game.Ui.Rows.Guilds.GuildMemberListItemLarge.GuildMemberListItemLargeData;

namespace Game.Features.Guilds;

/// <summary>A guild and its people, the highest posts first.</summary>
public sealed class InfoData
{
    public InfoData(GuildRecord guild, IEnumerable<ListGuildUserMember>? members)
    {
        GuildData = guild;
        // Sorts by the grade's ascending value; equal grades keep the order they came in. The
        // index is given after sorting, so it matches the row's place.
        Members = [.. (members ?? []).OrderBy(static member => member.Grade).Select(static (member, index) => new Row(member, index))];
        // Writes into the record passed in. Null members make it 0.
        guild.MemberCount = Members.Count;
    }

    public GuildRecord GuildData { get; set; }

    public List<Row> Members { get; }

    public long Power { get; init; }

    public long WarPoint { get; init; }

    public long RaidPoint { get; init; }
}
