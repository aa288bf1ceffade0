using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using QvApiModels.Guild.War;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildWars;

/// <summary>Every attack of this war, the latest first.</summary>
public sealed class GuildWarParticipationRecordPopup : Popup
{
    [Bind] private ListView _attacks;

    public void UpdateView(List<WarParticipationRecord> attacks)
    {
        _attacks.Init<GuildWarParticipationListItem>(attacks.Count, (row, i) => row.UpdateView(new GuildWarParticipationListItem.ItemData(attacks[i], i)));
        _attacks.Refill();
    }
}
