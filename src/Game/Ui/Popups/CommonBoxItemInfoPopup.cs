using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Popups;

/// <summary>What is in a box that the player may get or has.</summary>
public sealed class CommonBoxItemInfoPopup : InfoPopup
{
    private const float LongestBoard = 900;

    [Bind] private Transform _rtView;
    [Bind] private Text _txtName;
    [Bind] private BoxContentsView _contents;

    public void Initialize(RewardListItem.RewardListItemData box, Action? doneClose)
    {
        SetDoneClose(doneClose);
        _txtName.Value = UIUtils.RemoveRichTextColor(box.GetName());
        bool isKnown = box.ItemData?.PopupType switch
        {
            ItemPopupType.ConsumableBox => _contents.ShowRandomBox(box.MetaId),
            ItemPopupType.ConsumableSelectBox => _contents.ShowSelectBox(box.MetaId),
            _ => false,
        };
        if (!isKnown) Leave();
        else _rtView.Height = Math.Min(_rtView.Height + _contents.MissingHeight, LongestBoard);
    }
}
