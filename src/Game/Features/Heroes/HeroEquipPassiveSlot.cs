/*
 * Draws one passive skill as a two-sided card. SetData fills the front and turns it up, so a
 * caller that wants the card hidden calls SetActiveSlot(false) afterwards. Unfold builds on
 * SetData and adds an entrance.
 */
using Game.Services.Texts;
using Game.Ui;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Heroes;

/// <summary>A passive skill of equipment, or the back of the card that hides the next one.</summary>
public sealed class HeroEquipPassiveSlot : ContentViewBase
{
    private const float UnfoldSeconds = 0.3f;

    [Bind] private GameObject _goFront;
    [Bind] private GameObject _goBack;
    [Bind] private Text _txtName;
    [Bind] private Text _txtDesc;
    [Bind] private Text _txtBack;

    public void SetData(int passiveSkillId)
    {
        // An unknown id gives no row, and the name is then looked up with null.
        var passive = MetaTableManager.PassiveSkillRepository.Get(passiveSkillId);
        _txtName.Value = LocalText.GetString(passive?.StrName);
        _txtDesc.Value = UIUtils.GetEquipPassiveString(passiveSkillId);
        SetActiveSlot(true);
    }

    public void SetBackText(string text) => _txtBack.Value = text;

    public void SetActiveSlot(bool isFront)
    {
        _goFront.SetActive(isFront);
        _goBack.SetActive(!isFront);
    }

    /// <summary>Appears with a skill that is new.</summary>
    public void Unfold(int passiveSkillId)
    {
        GameObject.SetActive(true);
        SetData(passiveSkillId);
        // Flattened to height 0 first, so that the card grows to full size; OutBack overshoots a
        // little before it settles.
        Transform.Scale = new System.Numerics.Vector2(1, 0);
        Transform.ScaleTo(1, UnfoldSeconds).SetEase(Ease.OutBack);
    }
}
