/*
 * Gives rows that picture a hero their common parts. ShowFace fills face, frame, class, colour and
 * stars from a unit, and ShowNobody empties the same parts. A derived row can override FaceOf to
 * choose another picture. Parts that a layout may lack are nullable and are tested before use.
 */
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows;

/// <summary>A hero's face, with class, colour and stars as far as the layout has them.</summary>
public abstract class HeroFaceListItem : ListItem
{
    [Bind] private Image _imgItemIcon;
    [Bind] private Image? _imgFrame;
    [Bind] private Image? _imgClassType;
    [Bind] private Image? _imgColorSymbol;
    [Bind] private UIStarGrade? _starGrade;

    public override void SetUIEffectModeInGroup(UIEffectMode mode = UIEffectMode.None)
    {
        base.SetUIEffectModeInGroup(mode);
        if (_starGrade != null) _starGrade.SetUIEffectModeInGroup(mode);
    }

    protected void ShowFace(UnitData unit, Sprite? frame, CostumeType costume = CostumeType.Normal, bool isAwaken = false, int promoteCount = 0)
    {
        // Only ShowFace switches the object on; ShowNobody leaves its active state as it is.
        GameObject.SetActive(true);
        _imgItemIcon.Sprite = FaceOf(unit, costume);
        SetFrame(frame);
        if (_imgClassType != null) _imgClassType.Sprite = AtlasService.GetUnitClass(unit.ClassType);
        ShowColorSymbol(_imgColorSymbol, unit.ColorType);
        if (_starGrade != null) _starGrade.SetStarGrade((int)unit.BirthGrade, isAwaken, promoteCount);
        // Back to the default mode, so that a recycled row loses the effect of the hero before. A
        // caller who wants an effect must set it after ShowFace.
        SetUIEffectModeInGroup();
    }

    protected virtual Sprite? FaceOf(UnitData unit, CostumeType costume) => AtlasService.GetUnitIcon(unit.ResourceId, ResourceType.Illust, costume, unit.SpecialDayId);

    protected void SetFrame(Sprite? frame)
    {
        if (_imgFrame != null) _imgFrame.Sprite = frame;
    }

    /// <summary>A recycled row must not go on showing the hero from before.</summary>
    protected void ShowNobody()
    {
        _imgItemIcon.Sprite = null;
        SetFrame(null);
        if (_imgClassType != null) _imgClassType.Sprite = null;
        // The symbol is hidden as a whole, while the other pictures only lose their sprite.
        if (_imgColorSymbol != null) _imgColorSymbol.GameObject.SetActive(false);
        if (_starGrade != null) _starGrade.SetStarGrade(0, false, 0);
    }
}
