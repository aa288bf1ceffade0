/*
 * Shows a guild's war history: its mark and name, the totals of victories and defeats, and one row
 * for each war. UpdateView takes it all from one record and keeps the order of the wars as it
 * comes. The totals are read from the record, not counted from the rows.
 */
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using Game.Ui.Widgets;
using QvApiModels.Guild.War;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildWars;

/// <summary>All wars of the guild, the latest first.</summary>
public sealed class GuildWarRecordPopup : Popup
{
    [Bind] private UIGuildMark _guildMark;
    [Bind] private Text _txtGuildName;
    [Bind] private Text _txtVictoryCount;
    [Bind] private Text _txtDefeatCount;
    [Bind] private ListView _wars;
    [Bind] private UIEmptyListView _empty;

    public void UpdateView(WarRecord record)
    {
        _guildMark.Show(record.MarkMetaId);
        _txtGuildName.Value = record.GuildName ?? "";
        _txtVictoryCount.Value = LocalText.GetStringFormat("Guild_War_Recording_Victory_Count", record.VictoryCount);
        _txtDefeatCount.Value = LocalText.GetStringFormat("Guild_War_Recording_Defeat_Count", record.DefeatCount);
        // A missing list counts as an empty one, so the notice shows instead of a failure.
        var wars = record.WarRecordList ?? [];
        _wars.Init<GuildWarRecordListItem>(wars.Count, (row, i) => row.UpdateView(new GuildWarRecordListItem.ItemData(wars[i], i)));
        _wars.Refill();
        _empty.SetActive(wars.Count == 0);
        _empty.UpdateView("Guild_War_Record_Empty");
    }
}
