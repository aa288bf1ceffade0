using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Widgets;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Features.Chat;

/// <summary>Somebody whose words the player does not see.</summary>
public sealed class UserBlackListItem : ListItem<UserBlackListItem.UserBlackListItemData>
{
    [Bind] private UserThumbnail _userThumbnail;
    [Bind] private Text _txtName;
    [Bind] private Text _txtLevel;

    protected override void Show(UserBlackListItemData data)
    {
        _txtName.Value = data.Nickname;
        _txtLevel.Value = UIUtils.ToLevelString(data.Level);
        _userThumbnail.UpdateView(data.ThumbnailId, data.FrameId);
    }

    public sealed class UserBlackListItemData : ListItemData
    {
        public long UserId { get; set; }

        public string Nickname { get; set; } = "";

        public int ThumbnailId { get; set; }

        public int FrameId { get; set; }

        public int Level { get; set; }
    }
}
