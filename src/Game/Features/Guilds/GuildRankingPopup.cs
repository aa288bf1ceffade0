/*
 * Shows the guild ranking on one tab and the rewards on the other, with the own guild's mark,
 * place and scores. OnInitialize fills everything from data that the content has built beforehand,
 * and a change of tab afterwards only switches which view is active. ShowOwnGuild reads the shared
 * ranking directly, not through the content.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows.Guilds;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Guilds;

/// <summary>The guilds' ranking, and on the second tab its rewards. The own guild stays in sight above both.</summary>
public sealed class GuildRankingPopup : Popup<GuildRankingContent>
{
    [Bind] private ToggleGroup _tabs;
    [Bind] private GameObject[] _views;
    [Bind] private UIGuildMark _guildMark;
    [Bind] private Text _txtGuildName;
    [Bind] private Image _imgHighRank;
    [Bind] private Text _txtLowRank;
    [Bind] private Text _txtRankPoint;
    [Bind] private Text _txtPowerScore;
    [Bind] private Text _txtWarScore;
    [Bind] private Text _txtRaidScore;
    [Bind] private ListView _rankList;
    [Bind] private GuildRankRewardListItem _myGuildRank;
    [Bind] private GameObject _goMyNoneGuildRank;
    [Bind] private ListView _rewardList;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _tabs.SelectQuietly(0);
        // Called by hand, so the first view is shown whether or not the quiet selection reports a
        // change.
        UpdateView(0);
        ShowOwnGuild();
        _rankList.Init<GuildRankListItem>(_content.RankDatas.Count, (row, index) =>
        {
            row.UpdateView(_content.RankDatas[index]);
            row.ClickEvent = static data => GuildRankingContent.OnReqGuildInfo(((GuildRankListItem.ItemData)data).GuildId);
        });
        _rankList.Refill();
        // This object and the own reward row below exclude each other: MyRewardData decides which
        // one is visible.
        _goMyNoneGuildRank.SetActive(_content.MyRewardData == null);
        _myGuildRank.SetActive(_content.MyRewardData != null);
        if (_content.MyRewardData != null) _myGuildRank.UpdateView(_content.MyRewardData);
        _rewardList.Init<GuildRankRewardListItem>(_content.RewardDatas.Count, (row, index) => row.UpdateView(_content.RewardDatas[index]));
        _rewardList.Refill();
    }

    protected override void OnStarted() => _tabs.Changed += UpdateView;

    private void UpdateView(int tab)
    {
        // A tab's number is the index of its view, so _views has to be in the order of the tabs.
        // Tab 1 shows _views[1] and hides the others.
        for (int i = 0; i < _views.Length; i++) _views[i].SetActive(i == tab);
    }

    private void ShowOwnGuild()
    {
        // Without a ranking the fields below stay as they were.
        if (DataManager.Guild.GuildRank is not { } ranking) return;
        var own = ranking.PlayerGuild;
        _guildMark.Show(own?.GuildMarkId ?? 0);
        _txtGuildName.Value = own?.GuildName ?? "";
        // The first three places get a picture, all others a text. Order 2 shows the image, Order
        // 4 the text of its reward row, and Order 0 or no guild the text for no rank.
        bool isHigh = own is { Order: >= 1 and <= 3 };
        _imgHighRank.GameObject.SetActive(isHigh);
        _txtLowRank.GameObject.SetActive(!isHigh);
        // isHigh is only true when own is not null, which is why own! holds here.
        if (isHigh) _imgHighRank.Sprite = AtlasService.GetRankMarkBig(own!.Order);
        // Also set for the first three places, where the text is hidden.
        _txtLowRank.Value = own is { Order: > 0 }
            ? LocalText.GetString(MetaTableManager.GuildRankRewardRepository.Get(own.RewardDataId)?.StringIdEnter)
            : UIUtils.GetNoGuildRankString();
        // The invariant culture keeps the grouping the same in each language: 1234567 becomes
        // 1,234,567. Without an own guild it shows 0.
        _txtRankPoint.Value = (own?.GuildPoint ?? 0).ToString("n0", CultureInfo.InvariantCulture);
        // This score and the two below come from the ranking itself, not from PlayerGuild, so they
        // need no fallback for a missing guild.
        _txtPowerScore.Value = ranking.GuildBattlePowerPoint.ToString("n0", CultureInfo.InvariantCulture);
        _txtWarScore.Value = ranking.GuildWarPoint.ToString("n0", CultureInfo.InvariantCulture);
        _txtRaidScore.Value = ranking.GuildRaidPoint.ToString("n0", CultureInfo.InvariantCulture);
    }
}
