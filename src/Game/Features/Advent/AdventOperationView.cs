/*
 * Offers the plans for the march, lets the player renew them for currency, and leads into the
 * field once one is chosen. Open and a finished renewal both go through LayOut, which refills the
 * slots and plays their entrance. A click on a plan just moves _selected; OnClick_Select checks
 * the cost and sends the request, and its answer starts the leaving animation. Requests answer
 * later, so their callbacks check that the view is still visible before they start a routine. Two
 * objects double as state: _goRenewing blocks a second renewal, and _lockPlane marks the
 * departure.
 */
using System.Collections;
using Game.Data;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Advents;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using AnimationType = Game.Features.Advent.AdventContent.AnimationType;
using Clip = Game.Ui.Rows.Advents.AdventOperationListItem.AnimationType;

namespace Game.Features.Advent;

/// <summary>Which way to the leader? One plan is chosen, then the march begins.</summary>
public sealed class AdventOperationView : AdventView
{
    private const int NoPlan = -1;
    private const float RenewSeconds = 1;

    [Bind] private UICurrency _renewCurrency;
    [Bind] private SkeletonGraphic _boss;
    [Bind] private Text _txtStory;
    [Bind] private AdventOperationListItem[] _operations = [];
    [Bind] private Button _btnRenew;
    [Bind] private Image _imgRenewCost;
    [Bind] private Text _txtRenewCost;
    [Bind] private GameObject _goRenewing;
    [Bind] private GameObject _lockPlane;

    /// <summary>
    /// Index into _operations, or NoPlan.
    /// </summary>
    private int _selected = NoPlan;
    private Routine? _sound;

    /// <summary>The march has begun, and the plans are on their way out.</summary>
    public bool IsLeaving => _lockPlane.ActiveInHierarchy;

    public override void Open()
    {
        base.Open();
        _lockPlane.SetActive(false);
        // A renewal answered while the view was hidden never reaches the routine that clears this,
        // so opening has to.
        _goRenewing.SetActive(false);
        if (DataManager.Advent.CurrentAdventData is { } row)
        {
            Title = LocalText.GetStringFormat("Advent_Title_Head", LocalText.GetString(row.StrMainBossName));
            _txtStory.Value = LocalText.GetScriptString(row.ScriptOperationStory);
            GameUtils.SetMonsterSpine(_boss, row.MainBossId);
            AdventDataManager.SetSpinePosition(_boss, row.OperationBossSpineId);
            _renewCurrency.SetData(row.OperationRenewCostId, RewardType.Currency);
        }

        StartRoutineTime();
        LayOut();
        PlayListSound(SoundManager.Efx.AdventOperationListOpen);
    }

    public override void UpdateView()
    {
        // The slots may hold other plans after refilling, so an old index must not survive.
        _selected = NoPlan;
        Slots.Fill(_operations, _content.OperationListItemDatas, (row, operation) =>
        {
            row.UpdateView(operation);
            row.ClickEvent = OnClick_Item;
        });

        if (DataManager.Advent.CurrentAdventData is not { } row) return;
        _imgRenewCost.Sprite = AtlasService.GetCurrencySmallIcon(row.OperationRenewCostId);
        _txtRenewCost.Value = UIUtils.ToMonetary(row.OperationRenewCostValue);
        // OnClick_Renew reads this look back as its test of whether the player can pay, so it must
        // follow the currency.
        _btnRenew.LooksEnabled = DataManager.Inventory.GetCurrencyAmount(row.OperationRenewCostId) >= row.OperationRenewCostValue;
    }

    /// <summary>Brings the plans onto the table, which a march before may have left empty.</summary>
    private void LayOut()
    {
        UpdateView();
        foreach (var plan in _operations) plan.ShowAnimation(Clip.Appear);
    }

    private void OnClick_Item(ListItem.ListItemData data)
    {
        // The data's index has to match the slot's position, as it is used directly on
        // _operations. Going from plan 0 to plan 2 clears 0 and then marks 2; a second click on 2
        // changes nothing.
        if (data.Index == _selected) return;
        if (_selected != NoPlan) _operations[_selected].SetSelect(false);
        _selected = data.Index;
        _operations[_selected].SetSelect(true);
    }

    [Bind]
    private void OnClick_Select()
    {
        if (_selected == NoPlan)
        {
            ToastManager.ShowSystemMsgStringId("Advent_Operation_Fail");
            return;
        }

        // A slot without plan data sends no request. An amount equal to the cost is enough.
        if (_operations[_selected].GetData() is not AdventOperationListItem.ItemData { MetaData: { } plan }) return;
        if (DataManager.Inventory.GetCurrencyAmount(plan.CurrencyId) < plan.CurrencyCost) ToastManager.ShowLack(plan.CurrencyId, "Advent_Operation_Lack");
        else _content.OnReqSelectOperation(plan.Id, OnSelected);
    }

    [Bind]
    private void OnClick_Renew()
    {
        // Refused while a renewal is under way, and while plans are still coming in.
        if (_goRenewing.ActiveSelf || Array.Exists(_operations, static plan => plan.IsPlayingAnimation(Clip.Appear))) return;
        if (!_btnRenew.LooksEnabled)
        {
            ToastManager.ShowSystemMsgStringId("Sys_Msg_Require_Currency");
            return;
        }

        // Set before the request, so further clicks are ignored until UpdateRenew has laid out the
        // new plans.
        _goRenewing.SetActive(true);
        _content.OnReqRenewOperationAsync(() =>
        {
            if (GameObject.ActiveInHierarchy) StartRoutine(UpdateRenew());
        });
    }

    /// <summary>The plans are shuffled for a moment.</summary>
    private IEnumerator UpdateRenew()
    {
        // The sound waits another half second inside PlayListSound, so it is heard about 1.5
        // seconds after the answer.
        yield return Wait.Seconds(RenewSeconds);
        PlayListSound(SoundManager.Efx.AdventOperationRenew);
        _goRenewing.SetActive(false);
        LayOut();
    }

    private void OnSelected()
    {
        // The answer to a retry may find the player somewhere else.
        if (!GameObject.ActiveInHierarchy) return;
        SoundManager.PlayUISound(SoundManager.Efx.AdventOperationSelect);
        StartRoutine(Co_SelectOperationFx());
    }

    /// <summary>What was not chosen goes first. Then a story is told, or the curtain falls.</summary>
    private IEnumerator Co_SelectOperationFx()
    {
        _lockPlane.SetActive(true);
        // The first slot's duration times the whole exit. If it is 1 second, the others start at
        // 0, the chosen plan at 0.4, and the lock is released at 1.2, when the chosen one has had
        // 0.8 of its time.
        float seconds = _operations[0].GetAnimationDuration(Clip.DisAppear);
        // An UpdateView between request and answer resets _selected to -1; the first slot then
        // stands in, where the bare index would throw.
        var chosen = _operations[Math.Max(_selected, 0)];
        chosen.SetSelect(false);
        foreach (var plan in _operations)
            if (plan != chosen) plan.ShowAnimation(Clip.DisAppear);
        yield return Wait.Seconds(seconds * 0.4f);
        chosen.ShowAnimation(Clip.DisAppear);
        yield return Wait.Seconds(seconds * 0.8f);
        _lockPlane.SetActive(false);
        // A story that starts covers the change, so the field opens directly. Otherwise
        // OnFieldView is handed to the fade as its action.
        if (AdventContent.StartStory(AdventContent.StoryType.FieldEnter, DataManager.Advent.CurrentAdventData?.FieldEnterStoryId ?? 0, 0, null))
        {
            _content.OnFieldView();
            yield break;
        }

        SoundManager.PlayUISound(SoundManager.Efx.AdventOperationStart);
        _content.StartAnimationUI(AnimationType.UIFade, _content.OnFieldView, LocalText.GetString("Advent_Enter_Field"));
    }

    private void PlayListSound(SoundManager.Efx sound)
    {
        // A newer sound replaces one still waiting out its half second, so the two are not both
        // played.
        StopRoutine(_sound);
        _sound = StartRoutine(Co_ListSound());

        IEnumerator Co_ListSound()
        {
            yield return Wait.Seconds(0.5f);
            SoundManager.PlayUISound(sound);
        }
    }
}
