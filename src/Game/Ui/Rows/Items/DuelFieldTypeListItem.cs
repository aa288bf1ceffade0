/*
 * Shows a duel field with its icon, background, name and selection mark. The record copies what it
 * needs from the table row when it is made, and Show turns those names into sprites and text at
 * each fill.
 */
using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Ui.Rows.Items;

/// <summary>A field on which guilds duel.</summary>
public sealed class DuelFieldTypeListItem : ListItem<DuelFieldTypeListItem.DuelFieldTypeListItemData>
{
    [Bind] private Image _imgFieldType;
    [Bind] private Image _imgBg;
    [Bind] private GameObject _goSelect;
    [Bind] private Text _txtName;

    protected override void Show(DuelFieldTypeListItemData data)
    {
        _goSelect.SetActive(data.IsSelect);
        _imgFieldType.Sprite = AtlasService.GetGuildDuelStatRate(data.FieldIconResource);
        _imgBg.Sprite = AtlasService.GetGuildDuelStatRate(data.BgName);
        _txtName.Value = LocalText.GetString(data.FieldName);
    }

    public sealed class DuelFieldTypeListItemData(FieldUnitStatRateData field) : ListItemData
    {
        /// <summary>
        /// Not drawn by the row; it tells whoever receives the record which field it stands for.
        /// </summary>
        public StatRateType StatRateType { get; } = field.Id;

        public string? FieldIconResource { get; } = field.IconName;

        /// <summary>The key of the name.</summary>
        public string? FieldName { get; } = field.StrName;

        public string? BgName { get; } = field.BgName;

        /// <summary>
        /// The owner sets this and then has to update the row, since only Show reads it.
        /// </summary>
        public bool IsSelect { get; set; }
    }
}
