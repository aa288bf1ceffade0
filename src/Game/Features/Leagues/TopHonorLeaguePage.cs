using Game.Data;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using QvMetaTable.Repositories.Client;

namespace Game.Features.Leagues;

/// <summary>The player's standing among the highest, and five to fight.</summary>
public sealed class TopHonorLeaguePage : ArenaPage<TopHonorLeagueContent>
{
    /// <summary>One sees that others come, and cannot pay twice.</summary>
    private const float RenewSeconds = 1;

    [Bind] private Button _btnBack;
    [Bind] private Button _btnGuide;
    [Bind] private UITopAP _uiTopAp;
    [Bind] private UICurrency _uiCurrency;
    [Bind] private SkeletonGraphic _sgPortrait;
    [Bind] private Countdown _leagueTime;
    [Bind] private Text _txtPoint;
    [Bind] private Text _txtRank;
    [Bind] private Button _btnRanking;
    [Bind] private Button _btnRecord;
    [Bind] private UIFieldStatRate _rates;
    [Bind] private ListView _loopScroll;
    [Bind] private UIEmptyListView _empty;
    [Bind] private GameObject _goRenewing;
    [Bind] private GameObject _goFoot;
    [Bind] private Button _btnRenew;
    [Bind] private Image _imgRenewCost;
    [Bind] private Text _txtRenewCost;

    public override PageId GetId() => PageId.TopHonorLeague;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _uiTopAp.SetData(DataManager.GameMode.NeedCurrencyId);
        _rates.UpdateView(StatRateType.TopHonorLeague);
        ShowPortrait();
    }

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_LeagueWar_TopHonor");
        if (_content == null || _content.Data is not { } data) return;
        CountBattles(_leagueTime, data.EndAt, LocalText.GetString("Top_Honor_League_Time"), () => CountLastBattles(_leagueTime, data.EndAt, CloseNext));
        _txtPoint.Value = data.StrPoint;
        _txtRank.Value = data.StrRank;
        _btnRecord.GameObject.SetActive(data.IsParticipate);
        _goFoot.SetActive(data.IsParticipate);
        _goRenewing.SetActive(false);
        ShowOpponents(data);
    }

    public override void Close()
    {
        _leagueTime.Stop();
        if (IsOpened && _content != null) _content.OnEndContent();
        base.Close();
    }

    /// <summary>Shows whom the search has found.</summary>
    public async Task UpdateRenew(bool isFound)
    {
        if (isFound) await Wait.RealSeconds(RenewSeconds);
        if (IsGone || _content == null || _content.Data is not { } data) return;
        _goRenewing.SetActive(false);
        ShowOpponents(data);
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnGuide.Clicked += ArenaContent.OnGuide;
        _btnRanking.Clicked += () => Go(_content.OnRanking);
        _btnRecord.Clicked += static () => Go(TopHonorLeagueContent.OnRecord);
        _btnRenew.Clicked += OnClick_Renew;
    }

    private void ShowOpponents(TopHonorLeagueContent.Info data)
    {
        _loopScroll.Init<TopHonorLeagueListItem>(data.ItemDatas.Count, (row, i) =>
        {
            row.UpdateView(data.ItemDatas[i]);
            row.ClickEvent = OnClick_ListItem;
        });
        _loopScroll.Refill();
        _empty.SetActive(data.ItemDatas.Count == 0);
        _empty.UpdateView(data.IsParticipate ? "Top_Honor_No_Opponent_Notice" : "Top_Honor_No_Apply_Notice");

        var (id, amount) = TopHonorLeagueContent.GetRenewCurrencyInfo();
        _imgRenewCost.Sprite = AtlasService.GetCurrencySmallIcon(id);
        _txtRenewCost.Value = UIUtils.ToMonetary(amount);
        _btnRenew.LooksEnabled = DataManager.Inventory.GetCurrencyAmount(id) >= amount;
        _uiCurrency.SetActive(data.IsParticipate);
        _uiCurrency.SetData(id, RewardType.Currency);
    }

    /// <summary>The hero or helper whose face the player wears.</summary>
    private void ShowPortrait()
    {
        if (DataManager.User.GetUserInfoData().EquipThumbnailData is not { } face) return;
        if (face.ThumbnailType == ThumbnailType.Hero)
            GameUtils.SetUnitSpine(_sgPortrait, face.ThumbnailId, ResourceType.Illust, view: UnitSpineViewType.TopHonorLeague);
        else if (face.ThumbnailType != ThumbnailType.Costume)
            GameUtils.SetSpineHelperId(_sgPortrait, face.ThumbnailId, HelperSpineViewType.TopHonorLeague);
        else if (MetaTableManager.UnitCostumeRepository.Get(face.ThumbnailId) is { } costume)
            GameUtils.SetUnitSpine(_sgPortrait, costume.UnitId, ResourceType.Illust, costume.Id, view: UnitSpineViewType.TopHonorLeague);
    }

    private bool IsTimeOver()
    {
        if (_content != null && _content.Data is { } data && !TopHonorDataManager.CheckUserEndTime(data.EndAt)) return false;
        ToastManager.ShowSystemMsgStringId("Top_Honor_Battle_Time_Over");
        return true;
    }

    private void OnClick_ListItem(ListItem.ListItemData data)
    {
        if (data is TopHonorLeagueListItem.ItemData { CanAttack: true } opponent && !IsTimeOver()) Go(() => _content.OnAttack(opponent.UserId));
    }

    private void OnClick_Renew()
    {
        if (IsTimeOver() || IsWaitEscape) return;
        if (!_btnRenew.LooksEnabled)
        {
            ToastManager.ShowSystemMsgGetSystemStringId("Sys_Msg_Require_Currency");
            return;
        }

        _goRenewing.SetActive(true);
        Go(_content.OnRenew);
    }
}
