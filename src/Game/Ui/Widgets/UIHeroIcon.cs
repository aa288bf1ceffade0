/*
 * Draws one hero's face, level and, where the layout has them, class and frame, or an empty place.
 * The owner passes a Data record to UpdateView, which first switches the filled parts on or off
 * and then paints them from the hero's table row.
 */
using Game.Shell;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using HeroRow = QvMetaTable.Tables.UnitData;

namespace Game.Ui.Widgets;

/// <summary>A hero of somebody's troop as a small face with a level, or an empty place.</summary>
public sealed class UIHeroIcon : ContentViewBase
{
    [Bind] private GameObject[] _filled = [];
    [Bind] private Image _imgThumbnail;
    [Bind] private Image? _imgClassBg;
    [Bind] private Image? _imgClass;
    [Bind] private Image? _imgFrame;
    [Bind] private Text[] _txtLevels = [];
    [Bind] private Graphic[] _uiEffected = [];

    public void SetEmptySlot(bool isEmpty)
    {
        foreach (var part in _filled) part.SetActive(!isEmpty);
    }

    public void UpdateView(Data? data)
    {
        // Missing data and data without a hero row both count as empty. The old pictures stay in
        // the hidden parts until the next hero replaces them.
        SetEmptySlot(data?.UnitData == null);
        if (data?.UnitData is not { } hero) return;
        _imgThumbnail.Sprite = AtlasService.GetUnitThumbnail(hero.ResourceId, ResourceType.Illust);
        if (_imgClassBg != null) _imgClassBg.Sprite = AtlasService.GetUnitInfoClassBg(hero.ColorType);
        if (_imgClass != null) _imgClass.Sprite = AtlasService.GetUnitClass(hero.ClassType);
        if (_imgFrame != null) _imgFrame.Sprite = AtlasService.GetUnitFrame(hero.ColorType, hero.BirthGrade);
        foreach (var text in _txtLevels) text.Value = $"Lv.{data.Level}";
        // None is set explicitly, so that an icon used again after a grey hero gets its colours
        // back.
        UIUtils.SetUIEffectModeInGroup(_uiEffected, data.IsGrayScale ? UIEffectMode.GrayScale : UIEffectMode.None);
    }

    /// <param name="UnitData">Null for a hero whom this version does not know.</param>
    public sealed record Data(HeroRow? UnitData, int Level, bool IsGrayScale)
    {
        public Data(int unitMetaId, int level, bool isGrayScale) : this(GameService.Instance.MetaTableManager.UnitRepository.Get(unitMetaId), level, isGrayScale) { }
    }
}
