/*
 * Draws a hero's card from a record that has already looked up its table rows. The record's
 * constructor turns the unit and costume ids into rows once, and UpdateView shows a face only if
 * both were found, otherwise nobody. A record of another type goes to the base and changes nothing
 * more here. Subclasses may replace UpdateView and the way a card is greyed.
 */
using Game.Data;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using HeroRow = QvMetaTable.Tables.UnitData;

namespace Game.Ui.Rows.Heroes;

/// <summary>A hero on a small card.</summary>
public class UnitListItem : HeroFaceListItem
{
    public const float AlphaOnGrayScale = 0.8f;

    [Bind] private CanvasGroup? _canvasGroup;

    public override void UpdateView(ListItemData listItemData)
    {
        base.UpdateView(listItemData);
        if (listItemData is not UnitListItemData data) return;
        if (data is { UnitData: { } unit, CostumeData: { } costume })
        {
            ShowFace(unit, null, costume.CostumeType, data.IsAwaken, data.PromoteCount);
            // Rows are used again, so a card that was grey for its last hero has to get its
            // opacity, colours and frame back here.
            SetGrayScale(false, unit.ColorType, unit.BirthGrade);
        }
        else
        {
            ShowNobody();
        }
    }

    /// <summary>How a hero looks who is not there, or not now.</summary>
    public virtual void SetGrayScale(bool isGray, ColorType color, BirthGrade grade)
    {
        if (_canvasGroup != null) _canvasGroup.Alpha = isGray ? AlphaOnGrayScale : 1;
        SetUIEffectModeInGroup(isGray ? UIEffectMode.GrayScale : UIEffectMode.None);
        // A grey card takes the purple frame whatever the hero's colour, while the grade still
        // counts.
        SetFrame(AtlasService.GetCardFrame(isGray ? ColorType.Purple : color, grade));
    }

    public class UnitListItemData : ListItemData
    {
        /// <param name="costumeMetaId">Below 1: what the hero usually wears.</param>
        public UnitListItemData(int unitMetaId, int costumeMetaId, int promoteCount, bool awaken, int index)
        {
            (Index, PromoteCount, IsAwaken) = (index, promoteCount, awaken);
            UnitData = MetaTableManager.UnitRepository.Get(unitMetaId);
            // An unknown unit leaves both rows null, and UpdateView then shows nobody.
            if (UnitData == null) return;
            // With costume 0, an awakened hero gets AwakenCostumeId and another NormalCostumeId;
            // an id of 1 or more is kept.
            if (costumeMetaId < 1) costumeMetaId = awaken ? UnitData.AwakenCostumeId : UnitData.NormalCostumeId;
            CostumeData = MetaTableManager.UnitCostumeRepository.Get(costumeMetaId);
            ClassType = SortDropdownDataManager.GetClassTypeConvert(UnitData.ClassType);
            ColorType = SortDropdownDataManager.GetColorTypeConvert(UnitData.ColorType);
        }

        public HeroRow? UnitData { get; }

        public UnitCostumeData? CostumeData { get; }

        public int PromoteCount { get; }

        public bool IsAwaken { get; }

        /// <summary>In the order in which lists sort; so is the colour.</summary>
        public SortDropdownDataManager.ClassType ClassType { get; }

        public SortDropdownDataManager.ColorType ColorType { get; }
    }
}
