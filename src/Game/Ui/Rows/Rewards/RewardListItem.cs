using System.Collections;
using QvApiModels.Common;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Game.Ui.Rows.Rewards;

/// <summary>
/// Something that the player gets, whatever it is: a row for its kind stands inside. What the server made from something else can first
/// show that, and then turn into what it became.
/// </summary>
public partial class RewardListItem : ListItem<RewardListItem.RewardListItemData>
{
    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private GameObject _rtItemParent;
    [Bind] private GameObject _rtReasonItemParent;
    [Bind] private RewardListItemTemplateSource _templateSource;
    [Bind] private GameObject? _goChangeFx;
    [Bind] private GameObject? _goGetRewardOnceFx;

    private ListItem? _curListItem;
    private ListItem? _curReasonItem;
    private Routine? _coReasonFx;

    public CanvasGroup CanvasGroup => _canvasGroup;

    /// <summary>Seconds that the first thing is to be seen before it changes.</summary>
    public float ChangeFxDelayTime { get; set; } = 0.8f;

    protected override void Show(RewardListItemData data)
    {
        _curListItem = Attach(data, _rtItemParent);
        SetActiveGetRewardOnceFx(false);
        SetActiveChangeFx(false);
        ClearReasonItem();
        if (_curListItem == null) return;
        GameObject.SetActive(true);
        if (!data.ReasonItemFx && MadeFrom(data.ReasonItemData) is { } source) _curReasonItem = Attach(source, _rtReasonItemParent);
        _rtItemParent.SetActive(_curReasonItem == null);
    }

    public override void SetUIEffectModeInGroup(UIEffectMode mode = UIEffectMode.None)
    {
        if (_curListItem != null) _curListItem.SetUIEffectModeInGroup(mode);
    }

    public override void Clear()
    {
        base.Clear();
        ClearReasonItem();
        _templateSource.ReturnObjects(_rtItemParent);
        _curListItem = null;
    }

    public void SetActiveGetRewardOnceFx(bool active) => Play(_goGetRewardOnceFx, active);

    public void SetActiveChangeFx(bool active) => Play(_goChangeFx, active);

    /// <summary>Turns what the row shows first into the reward. Without such a thing nothing happens.</summary>
    public void ShowReasonItemFx()
    {
        if (_curReasonItem == null) return;
        StopRoutine(_coReasonFx);
        _coReasonFx = StartRoutine(Change());
    }

    /// <summary>Shows the reward itself at once.</summary>
    public void ClearReasonItem()
    {
        StopRoutine(_coReasonFx);
        _coReasonFx = null;
        _templateSource.ReturnObjects(_rtReasonItemParent);
        _curReasonItem = null;
        _rtItemParent.SetActive(true);
    }

    /// <summary>Money has no story to tell.</summary>
    private static RewardListItemData? MadeFrom(ReasonItemData? reason) => reason is not { Type: not RewardType.Currency }
        ? null
        : UIUtils.GetRewardData(reason.Type, reason.MetaId, 0, 0, TransactionItemType.None, 0);

    /// <summary>An effect that is under way begins anew.</summary>
    private static void Play(GameObject? effect, bool active)
    {
        if (effect == null) return;
        effect.SetActive(false);
        effect.SetActive(active);
    }

    private ListItem? Attach(RewardListItemData data, GameObject parent)
    {
        _templateSource.ReturnObjects(parent);
        var taken = _templateSource.GetObject(data.RewardType, parent);
        var row = taken == null ? null : taken.Get<ListItem>();
        if (row != null) row.UpdateView(data);
        return row;
    }

    private IEnumerator Change()
    {
        yield return Wait.Seconds(ChangeFxDelayTime);
        _coReasonFx = null;
        SetActiveChangeFx(true);
        ClearReasonItem();
    }
}
