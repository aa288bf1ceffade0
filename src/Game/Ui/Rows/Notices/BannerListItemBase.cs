using Game.Ui.Widgets;
using QvEngine.Layouts;

namespace Game.Ui.Rows.Notices;

/// <summary>A picture that calls for something, with its words in it. The owner knows where it leads.</summary>
public abstract class BannerListItemBase : ListItem<BannerListItemBase.BannerData>
{
    [Bind] private WebPicture _picture;

    protected override void Show(BannerData data)
    {
        GameObject.SetActive(data.IsActive);
        if (data.IsActive) _picture.Show(data.ResourceName);
    }

    public abstract class BannerData : ListItemData
    {
        public long Id { get; set; }

        public bool IsActive { get; set; }

        /// <summary>A place in the game.</summary>
        public string ShortCut { get; set; } = "";

        /// <summary>A place on the web.</summary>
        public string Link { get; set; } = "";

        /// <summary>The address of the picture.</summary>
        public string ResourceName { get; set; } = "";
    }
}
