using System.Numerics;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Input;
using QvEngine.Drawing;
using QvEngine.Animation.Tweens;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using ViewType = Game.Features.Tavern.TavernReward.ViewType;

namespace Game.Features.Tavern;

/// <summary>All who came, a word about each, and once more.</summary>
public sealed class TavernPluralResultPopup : Popup
{
    private const float StartDelay = 0.1f, CardDelay = 0.012f;

    // The log tells nothing before the cards have turned.
    private const float LogStartDelay = 2, LogDelay = 0.04f;
    private const float CalmSeconds = 2;

    /// <summary>The log is as high as four lines, or one, so that it never begins in the middle of a line.</summary>
    private const float LogHeight = 160, OneLineHeight = 80;

    /// <summary>How far the keeper stands behind the log: up to the knees behind one line, and below the cards of ten guests.</summary>
    private const float DepthBehindLog = 90, DepthBehindLine = 56;

    [Bind] private Text _txtTitle;
    [Bind] private UICurrencyIcon _currencyIcon;
    [Bind] private Text _txtCurrency;
    [Bind] private GameObject[] _places = [];
    [Bind] private TavernRewardListItem[] _cards = [];
    [Bind] private TavernRewardListItem _single;
    [Bind] private GameObject _goLog;
    [Bind] private Text _txtLog;
    [Bind] private ScrollView _log;
    [Bind] private TavernDrawKey _again;
    [Bind] private Button _btnBack;
    [Bind] private GameObject _goSky;
    [Bind] private GameObject _keeper;

    private TavernPack? _pack;
    private bool _isTen;
    private Action<bool>? _callAgain;
    private int _round;

    private bool IsLegend => _pack?.Type == TavernPack.TavernType.Legend;

    /// <param name="callAgain">Told whether that is meant: guests go on with a tap anywhere, so the finger may still lie where it called them.</param>
    public void Show(IReadOnlyList<TavernReward> results, TavernPack pack, bool isTen, Action<bool> callAgain)
    {
        (_pack, _isTen, _callAgain) = (pack, isTen, callAgain);
        _txtTitle.Value = LocalText.GetString(IsLegend ? "Tavern_Result_Legend" : isTen ? "Tavern_Result_Ten" : "Tavern_Result_One");
        SetPriceInfo();
        SetStage(results.Count == 1);
        // There is a card for each draw.
        int tooMany = results.Count - _cards.Length;
        _ = Reveal(tooMany > 0 ? [.. results.Except(results.Where(static result => result.IsRest).Take(tooMany))] : results, ++_round);

        // Only heroes are worth a word; a legend has said theirs.
        _ = Tell(pack.Type is TavernPack.TavernType.Hero or TavernPack.TavernType.Pickup ? [.. results.Select(LineOf).Where(static line => line.Length > 0)] : [], _round);
    }

    /// <summary>What calling again costs, by what the player has now.</summary>
    public void SetPriceInfo()
    {
        if (_pack == null) return;
        var price = DrawPrice.Of(_pack.Draw, _isTen, _pack.IsSale);
        string who = _pack.Type == TavernPack.TavernType.Helper ? "Companion_" : "";
        _again.Show(price, LocalText.GetString($"Tavern_Btn_Contract_{who}{(_isTen ? "Ten" : "One")}"), false);
        _currencyIcon.SetIcon(RewardType.Currency, price.Now.Id, UICurrencyIcon.CurrencyIconSize.Large, TooltipPivotType.Up);
        _txtCurrency.Value = UIUtils.ToMonetary(DataManager.Inventory.GetCurrencyAmount(price.Now.Id));
    }

    /// <summary>It fills the screen at once.</summary>
    public override void Open(bool playOpenSound = true)
    {
        base.Open(false);
        Tween.KillAll(Transform, true);
    }

    public override void Close()
    {
        _round++;
        base.Close();
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += Close;

        _again.Clicked += () => _callAgain?.Invoke(TouchDispatcher.RestBefore >= CalmSeconds);
    }

    /// <summary>Card by card, each in the place where it stays.</summary>
    private async Task Reveal(IReadOnlyList<TavernReward> results, int round)
    {
        TavernRewardListItem[] cards = results.Count == 1 ? [_single] : _cards;
        _single.GameObject.SetActive(false);
        foreach (var card in _cards) card.GameObject.SetActive(false);
        for (int i = 0; i < _places.Length; i++) _places[i].SetActive(i < results.Count);
        await Wait.RealSeconds(StartDelay);
        for (int i = 0; i < results.Count && i < cards.Length; i++)
        {
            if (IsGone || round != _round) return;
            cards[i].GameObject.SetActive(true);
            cards[i].UpdateView(results[i]);
            await Wait.RealSeconds(CardDelay);
        }
    }

    /// <summary>A line for each. Until the first the keeper stands there whole, and no empty board before her.</summary>
    private async Task Tell(List<string> lines, int round)
    {
        _goLog.SetActive(false);
        _txtLog.Value = "";
        await Wait.RealSeconds(LogStartDelay);
        for (int i = 1; i <= lines.Count; i++)
        {
            if (IsGone || round != _round) return;
            _goLog.SetActive(true);
            _txtLog.Value = string.Join('\n', lines.Take(i));
            await Wait.RealSeconds(LogDelay);
            if (!IsGone && round == _round) _log.GlideTo(new Vector2(0, _txtLog.PreferredHeight));
        }
    }

    /// <summary>A single guest has the room of ten. Legends come out of doors, where nobody cooks.</summary>
    private void SetStage(bool isSingle)
    {
        _goSky.SetActive(IsLegend);
        _keeper.SetActive(!IsLegend);
        var log = _goLog.Transform;
        log.Size = log.Size with { Y = isSingle ? OneLineHeight : LogHeight };
        _keeper.Transform.AnchoredPosition = _keeper.Transform.AnchoredPosition with { Y = log.AnchoredPosition.Y + log.Size.Y - (isSingle ? DepthBehindLine : DepthBehindLog) };
    }

    private static string LineOf(TavernReward result) => result.Unit is not { } hero ? "" : LocalText.GetStringFormat(
        result.Kind switch
        {
            ViewType.SoulStone => "Hero_Reward_Txt_Overlap",
            ViewType.Mileage => "Hero_Reward_Txt_Mileage",
            _ => "Hero_Reward_Txt_First",
        },
        UIUtils.SetRichTextColor(LocalText.GetString(hero.StrName), "#faff8cff"));
}
