/*
 * Draws one opponent, a field's or the leader, and reports taps on it. Each update method sets one
 * of `_fieldData` and `_bossData` and clears the other, which decides the event a tap raises.
 * StartDeathFx keeps a callback and plays the fall. SetDeActiveSpine completes it, whether the
 * clip calls it, there is no clip, or the view is hidden first.
 */
using Game.Data;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Shell;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;

namespace Game.Features.Advent.Fields;

/// <summary>Somebody on a float, or the leader in the big top. A float that is won lies by the road.</summary>
public sealed class AdventMonsterInfo : ContentViewBase
{
    private const string Death = "FieldMobDeath";

    [Bind] private Button _btn;
    [Bind] private SkeletonGraphic _monster;
    [Bind] private Text _txtName;
    [Bind] private GameObject? _goName;
    [Bind] private GameObject? _goRiding;
    [Bind] private GameObject? _goBroken;
    [Bind] private GameObject? _goClear;
    [Bind] private ClipPlayer? _animator;

    private AdventFieldData? _fieldData;
    private AdventBossData? _bossData;
    /// <summary>
    /// Not null only while a fall is waiting for its end.
    /// </summary>
    private Action? _done;

    [NotInLayout]
    public Action<AdventFieldData>? ClickEventField { get; set; }

    [NotInLayout]
    public Action<AdventBossData>? ClickEventBoss { get; set; }

    /// <param name="showGraphic">False once the float lies by the road.</param>
    public void UpdateFieldView(AdventFieldData field, bool showGraphic, bool isClear)
    {
        (_fieldData, _bossData) = (field, null);
        StandUp();
        // This is only logged; drawing goes on, and SetSpine hides the figure for id 0.
        if (showGraphic && field.FieldBossId == 0) GameService.Instance.PlatformService.CrashlyticsLogException("Advent bossId = 0");
        Show(showGraphic, isClear);
        SetSpine(showGraphic ? field.FieldBossId : 0, field.FieldBossSpinePositionId);
        _txtName.Value = LocalText.GetString(field.StrFieldName);
        // A won float cannot be tapped, even while it still stands before its fall.
        _btn.Interactable = !isClear;
    }

    /// <summary>
    /// Touches neither the button's state nor the riding, broken and clear objects. If the table
    /// lacks the monster, the name stays as it was.
    /// </summary>
    public void UpdateBossView(AdventBossData boss)
    {
        (_fieldData, _bossData) = (null, boss);
        SetSpine(boss.MonsterId, boss.BossSpinePositionId);
        if (MetaTableManager.MonsterRepository.Get(boss.MonsterId) is { } monster) _txtName.Value = LocalText.GetString(monster.StrName);
    }

    public void ShowName(bool isShown)
    {
        if (_goName != null) _goName.SetActive(isShown);
    }

    /// <param name="done">When the float is down.</param>
    public void StartDeathFx(Action done)
    {
        SoundManager.PlayUISound(SoundManager.Efx.AdventFieldBrokenDark);
        // Set before the clip starts, because the fallback on the next line runs SetDeActiveSpine
        // at once and that reads it.
        _done = done;
        if (_animator == null || _animator.Play(Death) == null) SetDeActiveSpine();
    }

    protected override void OnStarted() => _btn.Clicked += OnClick;

    /// <summary>Who leaves before the end finds the float where it fell.</summary>
    protected override void OnHidden()
    {
        // A callback still waiting means the clip has not reached its end, so the end state is set
        // here.
        if (_done != null) SetDeActiveSpine();
    }

    private void OnClick()
    {
        // Before the first update both are null and a tap does nothing.
        if (_bossData != null) ClickEventBoss?.Invoke(_bossData);
        else if (_fieldData != null) ClickEventField?.Invoke(_fieldData);
    }

    /// <summary>One that stood here before may have fallen.</summary>
    private void StandUp()
    {
        if (_animator == null) return;
        _animator.Stop();
        _animator.Rewind();
    }

    private void Show(bool isRiding, bool isClear)
    {
        if (_goRiding != null) _goRiding.SetActive(isRiding);
        if (_goBroken != null) _goBroken.SetActive(!isRiding);
        if (_goClear != null) _goClear.SetActive(isClear);
    }

    private void SetSpine(int monsterId, int positionId)
    {
        // Ids of 0 or below hide the figure and load nothing, which is how a broken float loses
        // its rider.
        _monster.GameObject.SetActive(monsterId > 0);
        if (monsterId <= 0) return;
        GameUtils.SetMonsterSpine(_monster, monsterId);
        AdventDataManager.SetSpinePosition(_monster, positionId);
    }

    /// <summary>The clip calls it at its end.</summary>
    [Bind]
    private void SetDeActiveSpine()
    {
        Show(false, true);
        var done = _done;
        // Cleared before the call, so a second end, from the clip or from hiding, cannot run the
        // same callback again.
        _done = null;
        done?.Invoke();
    }
}
