/*
 * Previews the next step of a piece, checks its price and sends the request through the content.
 * When the step has succeeded, the content calls PlayEffect with an action that opens the result;
 * the effect ends by timer, tap or Escape, all of which meet in OnClick_Skip. That runs the action
 * once and redraws for the step after, or closes the popup if there is none.
 */
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows.Heroes;
using QvCore.Logics;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>What one more step makes of a piece of equipment, and what it takes.</summary>
public sealed class HeroEquipReinforcePopup : Popup<HeroEquipReinforceContent>
{
    private const float EffectSeconds = 1.2f;

    [Bind] private Text _txtTitle;
    [Bind] private EquipListItem _curItem;
    [Bind] private EquipListItem _nextItem;
    [Bind] private GameObject _goMagicCircleFx;
    [Bind] private GameObject _goReinforceFx;
    [Bind] private Text _txtItemName;
    [Bind] private Text _txtItemDesc;
    [Bind] private GameObject _goNewPassive;
    [Bind] private HeroEquipReinforceStatInfo _statInfo;
    [Bind] private HeroUpConsumeListItem[] _costs = [];
    [Bind] private Button _btnCancel;
    [Bind] private Button _btnReinforce;
    [Bind] private Button _btnSkip;

    /// <summary>
    /// Also tells whether the effect is running: it is null at any other time, and OnClick_Escape
    /// relies on that.
    /// </summary>
    private Action? _effectDone;
    private DelayedCall? _skip;

    public override void Open(bool playOpenSound = true)
    {
        // Clears what an effect cut short may have left behind, including its timer, before the
        // popup shows again.
        EndEffect();
        base.Open(playOpenSound);
        UpdateView();
    }

    public override bool OnClick_Escape()
    {
        // While the effect plays, Escape skips it instead of going to the base handling.
        if (_effectDone == null) return base.OnClick_Escape();
        OnClick_Skip();
        return true;
    }

    public void UpdateView()
    {
        // A piece that has just reached the release level has no step here unless the release was
        // asked for. If that level is 15, the step from 14 to 15 ends with this popup closing.
        if (!_content.HasStep)
        {
            Close();
            return;
        }

        var (piece, isRelease) = (_content.Piece!, _content.IsRelease);
        _txtTitle.Value = LocalText.GetString(isRelease ? "Equipment_Release" : "Equipment_Btn_Reinforce_2");
        _btnReinforce.Text = LocalText.GetString(isRelease ? "Equipment_Btn_Release" : "Equipment_Btn_Reinforce");
        _txtItemName.Value = LocalText.GetString(piece.ItemData?.StrName);
        _txtItemDesc.Value = LocalText.GetString(piece.ItemData?.StrDesc);
        _curItem.UpdateView(piece);
        // The next piece is built only for display: one level higher, with the same passive skill
        // and lock.
        _nextItem.UpdateView(new EquipListItem.EquipListItemData(piece.EquipmentLvId, piece.ReinforceCount + 1, piece.PassiveSkillId, piece.IsPassiveSkillLocked, 0));
        _goNewPassive.SetActive(isRelease);
        _statInfo.SetData(piece.Step.Stats, piece.StepAt(piece.ReinforceCount + 1).Stats);
        // Step.Data cannot be null here, since HasStep has already required it. Show fills the
        // cost rows and returns whether the player can pay, which also decides about the magic
        // circle below.
        _btnReinforce.LooksEnabled = HeroUpConsumeListItem.Show(_costs, [.. Logics.Growth.GetReinforcePrice(piece.Step.Data!).Select(HeroDetailContent.ToCost)]);
        _goMagicCircleFx.SetActive(_btnReinforce.LooksEnabled);
    }

    /// <summary>Light gathers on the piece. A tap does not wait for it.</summary>
    public void PlayEffect(Action done)
    {
        SoundManager.PlayUISound(SoundManager.Efx.HeroEquipUp);
        _effectDone = done;
        _goReinforceFx.SetActive(true);
        _btnSkip.GameObject.SetActive(true);
        _skip = CallLater(EffectSeconds, OnClick_Skip);
    }

    protected override void OnStarted()
    {
        _btnCancel.Clicked += Close;
        _btnSkip.Clicked += OnClick_Skip;
        _btnReinforce.Clicked += OnClick_Reinforce;
    }

    private void OnClick_Reinforce()
    {
        // A missing cost is told first; a plain step is then sent at once, while a release asks
        // for confirmation before the same request.
        if (!_btnReinforce.LooksEnabled) HeroUpConsumeListItem.TellMissing(_costs);
        else if (!_content.IsRelease) _content.OnReinforce();
        else
            PopupManager.Instance.OpenMessagePopup_Deed(
                LocalText.GetString("Equipment_Release"), LocalText.GetString("Equipment_Release_Confirm"), LocalText.GetString("Equipment_Btn_Release"), Stake.Spends,
                _content.OnReinforce);
    }

    private void OnClick_Skip()
    {
        // Copied before EndEffect clears the field. The effect is over before the action runs, so
        // a second call finds null and cannot open the result twice.
        var done = _effectDone;
        EndEffect();
        done?.Invoke();
        // The content already holds the improved piece while the effect plays; it is drawn only
        // now.
        UpdateView();
    }

    private void EndEffect()
    {
        // Without this, the timer would still fire after a tap and run OnClick_Skip again.
        _skip?.Cancel();
        _effectDone = null;
        _goReinforceFx.SetActive(false);
        _btnSkip.GameObject.SetActive(false);
    }
}
