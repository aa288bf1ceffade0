/*
 * Shows a language's name and marks the one in use.
 */
using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Items;

/// <summary>A language, written as those who speak it write it.</summary>
public sealed class LanguageSelectItem : ListItem<LanguageSelectItem.ItemData>
{
    [Bind] private Text _txtName;
    [Bind] private GameObject _goSelected;

    protected override void Show(ItemData data)
    {
        // Compared at each fill, so after a change of language the rows must be updated for the
        // mark to move.
        _goSelected.SetActive(data.LocalizeType == GameService.Instance.GetLocalizeType());
        _txtName.Value = UIUtils.GetLanguageString(data.LocalizeType);
        // Set for each row, because the names in one list may need different letters.
        _txtName.Language = GameService.LettersOf(data.LocalizeType);
    }

    public sealed class ItemData(LocalizeType localizeType) : ListItemData
    {
        public LocalizeType LocalizeType => localizeType;
    }
}
