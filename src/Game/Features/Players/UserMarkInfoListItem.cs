using Game.Services.Texts;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Tables;

namespace Game.Features.Players;

/// <summary>A mark to choose from. What was not won yet is pale.</summary>
public sealed class UserMarkInfoListItem : ListItem<UserMarkInfoListItem.MarkData>
{
    private const float NotWonAlpha = 0.4f;

    [Bind] private Image _img;
    [Bind] private Text? _txt;
    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private GameObject _goEquip;
    [Bind] private GameObject _goSelect;
    [Bind] private GameObject _goNew;

    protected override void Show(MarkData data)
    {
        _img.Sprite = data.Row switch
        {
            UserThumbnailData portrait => AtlasService.GetUserThumbnail(portrait.ThumbnailType, portrait.ThumbnailId),
            UserTitleData title => AtlasService.GetUserInfo(title.ResourceName),
            UserFlagData flag => AtlasService.GetUserInfoFlag(flag.ResourceName),
            UserFrameData frame => AtlasService.GetUserInfo(frame.ResourceName),
            _ => null,
        };
        if (_txt != null && data.Row is UserTitleData { TitleStringId: var name }) _txt.Value = LocalText.GetString(name);
        _canvasGroup.Alpha = data.IsAcquired ? 1 : NotWonAlpha;
        _goEquip.SetActive(data.IsEquip);
        _goSelect.SetActive(data.IsSelect);
        _goNew.SetActive(data.IsNew);
    }

    /// <param name="row">Its row in the table of its kind.</param>
    /// <param name="information">The key of how to win it.</param>
    public sealed class MarkData(object row, int metaId, string? information) : ListItemData
    {
        public object Row => row;

        public int MetaId => metaId;

        public string? InformationStringId => information;

        public bool IsEquip { get; init; }

        public bool IsSelect { get; set; }

        public bool IsAcquired { get; init; }

        public bool IsNew { get; init; }
    }
}
