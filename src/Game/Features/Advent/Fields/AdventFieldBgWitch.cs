/*
 * Draws the march in one of three states: backdrop of the plans, street with floats or door, and
 * raid with the leader. UpdateView picks the state from the page type, the march's IsAllClear and
 * the flags in the save data. Those flags move forward step by step: StartClearFx notes fallen
 * floats, StartDoorAppearFx notes the door, and a tap on the door notes the raid and sends the UI
 * out. StartTransitionFx plays a clip that calls back into ShowRaid and EndTransition to redraw
 * and bring the UI in again.
 */
using Game.Services.Sounds;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Layouts;
using AnimationType = Game.Features.Advent.AdventContent.AnimationType;
using Attack = Game.Data.AdventDataManager.AttackType;
using PageType = Game.Features.Advent.AdventContent.PageType;

namespace Game.Features.Advent.Fields;

/// <summary>The street with its floats, and the big top at its end.</summary>
public sealed class AdventFieldBgWitch : AdventFieldBg
{
    private const string Transition = "WitchTransitionFx";

    [Bind] private GameObject _goFieldFx;
    [Bind] private GameObject _goRaidFx;
    [Bind] private GameObject _goMonsters;
    [Bind] private GameObject _goDoorFx;
    [Bind] private ClipPlayer _animator;

    public override void UpdateView()
    {
        GameObject.SetActive(true);
        // Stopped before the state is chosen, because only SetFieldMode with a visible door starts
        // the loop again. Otherwise it would sound on over the plans or the raid.
        SoundManager.Stop_EfxLoop(SoundManager.Efx.AdventFieldWitchDoorLoop);
        if (_content.CurPageType == PageType.Operation) SetOperationMode();
        else if (_content.CurPageType != PageType.Field) return;
        else if (_content.FieldData is { IsAllClear: true } && Seen.IsRaidBossAppearFx) SetRaidMode();
        else SetFieldMode();
    }

    public override void StartClearFx()
    {
        if (_content.CurPageType != PageType.Field || Seen.IsRaidBossAppearFx || _content.FieldData is not { } march) return;
        // The layout and the march may differ in length: with 5 views and 3 fields only 0 to 2 are
        // visited.
        for (int i = 0; i < Math.Min(Monsters.Length, march.FieldDatas.Count); i++)
        {
            // FieldCrashFx holds positions in the march, not field ids, so the order of FieldDatas
            // must stay the same for the saved entries to fit.
            if (!_content.IsClearField(march.FieldDatas[i].Id) || Seen.FieldCrashFx.Contains(i)) continue;
            Monsters[i].StartDeathFx(static () => SoundManager.PlayUISound(SoundManager.Efx.AdventFieldBrokenLight));
            // Noted and saved as soon as the fall starts, so a fall that is cut short still counts
            // as shown.
            Seen.FieldCrashFx.Add(i);
            DataManager.Advent.Save();
        }
    }

    /// <summary>The light and the sounds of the door come only with the door.</summary>
    public override bool StartDoorAppearFx()
    {
        // The base sets and saves IsDoorAppearFx when it succeeds, so the light and the opening
        // sound are not repeated for the same save data.
        if (!base.StartDoorAppearFx()) return false;
        _goDoorFx.SetActive(true);
        SoundManager.PlayUISound(SoundManager.Efx.AdventFieldWitchDoorOpen);
        SoundManager.PlayUISound(SoundManager.Efx.AdventFieldWitchDoorLoop, true);
        return true;
    }

    public override void StartTransitionFx()
    {
        SoundManager.PlayUISound(SoundManager.Efx.AdventFieldWitchTransition);
        // Without the clip nobody would call ShowRaid and EndTransition. Both steps are then done
        // here in the same order, or the UI would stay out.
        if (_animator.Play(Transition) != null) return;
        UpdateView();
        EndTransition();
    }

    protected override void OnHidden() => SoundManager.Stop_EfxLoop(SoundManager.Efx.AdventFieldWitchDoorLoop);

    /// <summary>The street is only the backdrop of the plans.</summary>
    private void SetOperationMode()
    {
        SetFieldBg(Attack.Field);
        Show(isField: false, isRaid: false);
        _goMonsters.SetActive(false);
        Door.SetActive(false);
    }

    private void SetRaidMode()
    {
        SoundManager.Play_BGM("BGM_Advent_Field_Witch");
        SetFieldBg(Attack.Raid);
        Show(isField: false, isRaid: true);
        _goMonsters.SetActive(false);
        Door.SetActive(false);
        if (_content.FieldData?.BossData is { } boss) Boss.UpdateBossView(boss);
    }

    private void SetFieldMode()
    {
        SoundManager.Play_BGM("BGM_Advent_Field_Normal");
        SetFieldBg(Attack.Field);
        Show(isField: true, isRaid: false);
        // Has to run before the flags are read below. With CurrentStageId at 0 it marks all that
        // is won as shown, so a finished march goes straight to the door. With a stage id above 0
        // it changes nothing, and the floats just won still stand for StartClearFx.
        SetClearFieldFx();
        if (_content.FieldData is not { } march) return;
        bool isDoorShown = march.IsAllClear && Seen.IsDoorAppearFx;
        _goMonsters.SetActive(!isDoorShown);
        Door.SetActive(isDoorShown);
        if (isDoorShown) SoundManager.PlayUISound(SoundManager.Efx.AdventFieldWitchDoorLoop, true);
        for (int i = 0; i < Monsters.Length; i++)
        {
            Monsters[i].GameObject.SetActive(i < march.FieldDatas.Count);
            if (i >= march.FieldDatas.Count) continue;
            bool isClear = _content.IsClearField(march.FieldDatas[i].Id);
            // A float that is won but not yet in FieldCrashFx gets showGraphic true and isClear
            // true: it still stands, ready to fall. Once its index is noted it is drawn broken.
            Monsters[i].UpdateFieldView(march.FieldDatas[i], !(isClear && Seen.FieldCrashFx.Contains(i)), isClear);
        }
    }

    /// <summary>
    /// Puts out the light of the door in every state; only StartDoorAppearFx turns it on, so a
    /// redraw shows the door without it.
    /// </summary>
    private void Show(bool isField, bool isRaid)
    {
        _goFieldFx.SetActive(isField);
        _goRaidFx.SetActive(isRaid);
        Boss.GameObject.SetActive(isRaid);
        _goDoorFx.SetActive(false);
    }

    /// <summary>From now on the march leads to the leader.</summary>
    [Bind]
    private void OnClick_Door()
    {
        // Set before the animation starts, since the later UpdateView reads this flag to choose
        // the raid.
        Seen.IsRaidBossAppearFx = true;
        DataManager.Advent.Save();
        SoundManager.Stop_EfxLoop(SoundManager.Efx.AdventFieldWitchDoorLoop);
        _content.StartAnimationUI(AnimationType.UIOut);
    }

    /// <summary>The clip calls it while nothing is to be seen.</summary>
    [Bind] private void ShowRaid() => UpdateView();

    [Bind] private void EndTransition() => _content.StartAnimationUI(AnimationType.UIIn);
}
