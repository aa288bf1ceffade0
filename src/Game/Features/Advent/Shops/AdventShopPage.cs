/*
 * Shows one stall at a time, with tabs to change between them, a countdown for seasons and a
 * keeper who speaks. Open builds the season tabs and then shows the old coins. Every change of
 * stall runs through SetView, which fills the matching view and sets currency, sign, tabs and
 * countdown from the same stall. When the countdown ends, the content fetches the stalls anew and
 * calls back into CreateLegendPieceButton and SetView.
 */
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using Process = Game.Platform.PlatformService.TS_EventProcessType;
using TS1 = Game.Platform.PlatformService.TS1_EventType;
using TS2 = Game.Platform.PlatformService.TS2_EventType;

namespace Game.Features.Advent.Shops;

/// <summary>The parade's shop. Its keeper always has something to say.</summary>
public sealed class AdventShopPage : Page<AdventShopContent>
{
    private const int NpcId = 8600021;
    /// <summary>
    /// Lies outside both the ids of stalls and the indexes of lines, so it can stand for "none yet"
    /// in _viewId and _line.
    /// </summary>
    private const int NoView = -1;

    private static readonly string[] Idle = ["idle", "idle2"];

    [Bind] private SkeletonGraphic _keeper;
    [Bind] private UISpeech _speech;
    [Bind] private Image _imgSign;
    [Bind] private Text _txtSign;
    [Bind] private Countdown _endTime;
    [Bind] private UICurrency _currency;
    [Bind] private AdventShopAncientCoinView _ancientCoinView;
    [Bind] private AdventShopLegendPieceView _legendPieceView;
    [Bind] private Toggle _btnAncientCoin;
    [Bind] private GameObject _tabs;
    [Bind] private AdventLegendPieceButton _season;

    /// <summary>
    /// Tabs are kept and used again. The first is the one from the layout, which also serves as the
    /// pattern for copies.
    /// </summary>
    private readonly List<AdventLegendPieceButton> _seasons = [];

    private int _viewId = NoView;
    private int _line = NoView;
    private int _move;

    public override PageId GetId() => PageId.AdventShop;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        SoundManager.Play_BGM("BGM_Shop");
        // The tabs must exist before SetView, which marks the active one. _viewId is reset after
        // that, or SetView would take a page opened again on the same stall as unchanged and skip
        // it.
        CreateLegendPieceButton();
        (_viewId, _move) = (NoView, 0);
        SetView(AdventShopContent.AncientCoins);
    }

    public override void Close()
    {
        Send(Process.end);
        // A countdown left running could still call the content's UpdateView after the page has
        // closed.
        _endTime.Stop();
        base.Close();
    }

    /// <summary>A tab for each season that still has a stall.</summary>
    public void CreateLegendPieceButton()
    {
        // The tab from the layout goes in first and only once, so copies are made just for the
        // seasons beyond it.
        if (_seasons.Count == 0) _seasons.Add(_season);
        var seasons = _content.Seasons.ToList();
        while (_seasons.Count < seasons.Count) _seasons.Add(_season.Copy(_tabs));
        // The list never shrinks, so there can be more tabs than seasons; with 3 tabs and 1
        // season, two have nothing to show.
        Slots.Fill(_seasons, seasons, (tab, season) =>
        {
            tab.SetView(season.ViewId);
            tab.ClickEvent = SetView;
        });
    }

    public void SetView(int viewId)
    {
        // Leaves the page untouched if this stall is shown already or no longer exists. Without
        // the first check, a second tap on a tab would fill the list again and make the keeper
        // speak anew.
        if (viewId == _viewId || _content.GetStall(viewId) is not { } stall) return;
        _viewId = viewId;
        bool isSeason = viewId != AdventShopContent.AncientCoins;
        _ancientCoinView.GameObject.SetActive(!isSeason);
        _legendPieceView.GameObject.SetActive(isSeason);
        if (isSeason) _legendPieceView.Open(stall);
        else _ancientCoinView.Open(stall);
        _currency.SetData(stall.Shop.ShopPriceId, stall.Shop.ShopPriceType);
        _endTime.GameObject.SetActive(isSeason);
        // The callback holds the id of the stall it was begun for, so the content learns which
        // season has ended.
        _endTime.Begin(
            stall.EndAt, () => _ = _content.UpdateView(viewId), static left => LocalText.GetStringFormat("Advent_Remaining_Time_Head", UIUtils.GetRemainingDateString2(left)));
        _txtSign.Value = isSeason
            ? LocalText.GetStringFormat("Advent_Shop_Title_Legend_Piece", LocalText.GetString(stall.Shop.StrName))
            : LocalText.GetString("Advent_Shop_Title_Ancient_Coin");
        string sign = isSeason ? MetaTableManager.AdventLobbyRepository.Get(viewId)?.AdventType.LowerName() ?? "" : "coin";
        _imgSign.Sprite = AtlasService.GetAdvent("advent_shop_title_" + sign);
        // The tabs follow the stall that is shown and not the tap, so all of them are set here,
        // whichever way the change came about.
        _btnAncientCoin.SetQuietly(!isSeason);
        foreach (var season in _seasons) season.SetBtnEnable(viewId);
        Send(Process.begin, isSeason ? "Legend_Piece" : "Ancient_Coin");
        GameUtils.SetUINpcSpine(_keeper, NpcId, usePosition: false, useScale: false);
        // Ends a sentence from the stall before, so that the call to OnClick_Npc can begin a new
        // one instead of only stopping the old.
        _speech.SkipSpeech();
        OnClick_Npc();
    }

    /// <summary>After something was bought.</summary>
    public void UpdateView()
    {
        // Only the visible view is refreshed; the other is filled by Open when its stall is
        // chosen.
        if (_viewId == AdventShopContent.AncientCoins) _ancientCoinView.UpdateView();
        else _legendPieceView.UpdateView();
    }

    protected override void OnStarted() => _btnAncientCoin.Changed += isOn =>
    {
        // Tapping the active tab would switch it off and leave none on, so it is switched on
        // again. If another stall is shown, being off is right and nothing happens.
        if (isOn) SetView(AdventShopContent.AncientCoins);
        else if (_viewId == AdventShopContent.AncientCoins) _btnAncientCoin.SetQuietly(true);
    };

    private static void Send(Process process, params string[] args) => GameService.Instance.PlatformService.SendVeskEvent(TS1.ts1_shop, TS2.ts2_shop, process, args);

    [Bind] private void OnClick_Back() => OnClick_Escape();

    [Bind] private void OnClick_Guide() => AdventShopContent.OnGuide();

    /// <summary>A tap ends the sentence, the next one brings another.</summary>
    [Bind]
    private void OnClick_Npc()
    {
        if (!_speech.CanPlaying)
        {
            _speech.SkipSpeech();
            return;
        }

        // A keeper missing from the table gives no lines, and empty scripts are dropped, so _line
        // counts only lines that have text.
        string[] lines = [.. MetaTableManager.UINpcSettingRepository.Get(NpcId)?.Scripts.Select(static line => line.Script ?? "").Where(static line => line.Length > 0) ?? []];
        if (lines.Length > 0)
        {
            // The last index is passed as the one to leave out, so a line does not follow itself.
            // A single line has no alternative and is taken directly.
            _line = lines.Length == 1 ? 0 : UIUtils.GetExcludeInt(0, lines.Length, _line);
            _speech.SetPlaySpeech(LocalText.GetScriptString(lines[_line]));
        }

        // Changes between 0 and 1. Open sets 0, so the first new sentence picks "idle2" and the
        // next one "idle".
        _move = 1 - _move;
        // Not every skeleton need have both movements; if this one is missing, the current
        // animation goes on.
        if (_keeper.HasAnimation(Idle[_move])) _keeper.Play(Idle[_move]);
    }
}
