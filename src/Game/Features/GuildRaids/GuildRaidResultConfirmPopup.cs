using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows.Rewards;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.GuildRaids;

/// <summary>Waits for everybody who fought in a raid: how far the guild has come, and what that brings.</summary>
public sealed class GuildRaidResultConfirmPopup : Popup
{
    [Bind] private GuildRaidBossView _boss;
    [Bind] private Text _txtAchieved;
    [Bind] private RewardCells _rewards;
    [Bind] private Button _btnConfirm;

    protected override void OnStarted() => _btnConfirm.Clicked += Close;

    public void UpdateView(GuildRaidData data, List<RewardListItem.RewardListItemData> rewards)
    {
        _boss.Show(data);
        _txtAchieved.Value = LocalText.GetStringFormat("Guild_Raid_Reached", data.Level);
        _rewards.Show(rewards);
    }
}
