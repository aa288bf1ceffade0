using Game.Platform.Sponsors;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Sponsors;

/// <summary>Somebody who can be supported.</summary>
public sealed class CPSCreatorListItem : ListItem<CPSCreatorListItem.ItemData>
{
    [Bind] private CreatorPicture _picture;
    [Bind] private Text _txtName;
    [Bind] private Text _txtComment;
    [Bind] private GameObject _goSupporting;

    protected override void Show(ItemData data)
    {
        _txtName.Value = data.Creator.ChannelName ?? "";
        _txtComment.Value = data.Creator.Comment ?? "";
        _picture.Show(data.Creator.ImageUrl);
        _goSupporting.SetActive(data.IsSupporting);
    }

    public sealed class ItemData(ListCreatorData creator, bool isSupporting) : ListItemData
    {
        public ListCreatorData Creator => creator;

        /// <summary>Whether it is this one whom the player supports.</summary>
        public bool IsSupporting => isSupporting;

        /// <summary>Whether somebody who looks for this means them.</summary>
        public bool Contains(string keyword) =>
            new[] { creator.ChannelName, creator.CreatorNickname, creator.PayCode }.Any(name => name?.Contains(keyword, StringComparison.Ordinal) == true);
    }
}
