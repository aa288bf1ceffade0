/*
 * Joins a story row with the pictures it needs. Prepare loads the background's texture, then the
 * web image; StoryView reads WebCashedImage when it shows the page and turns to the row's
 * StoryImage where that is null.
 */
using Game.Services;
using Game.Shell;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvMetaTable.Defines;
using QvMetaTable.Tables.Client;

namespace Game.Stories;

/// <summary>A page that waits for its turn, with its pictures fetched.</summary>
public sealed class StoryPageData(StorySystemData data)
{
    public StorySystemData Data { get; } = data;

    /// <summary>The picture that the content host keeps for this page.</summary>
    public Sprite? WebCashedImage { get; private set; }

    private static GameService Game => GameService.Instance;

    public async Task Prepare()
    {
        if (!string.IsNullOrEmpty(Data.StoryBg) && UIUtils.GetBackgroundSprite(Data.StoryBg) is { } place) await place.Texture.LoadAsync();
        if (string.IsNullOrEmpty(Data.WebImage)) return;
        string url = $"{Game.CDNConfig.GetStoryUrl()}{FolderOf(Game.GetLocalizeType())}/{Data.WebImage}.png";
        WebCashedImage = await Game.UITextureDownload.LoadSprite(url, showsError: false, null);
        // A failed download is logged and leaves the property null, so the page can still be
        // shown.
        if (WebCashedImage is null) Log.Warning($"Failed Load Image. Path : {url}");
    }

    private static string FolderOf(LocalizeType language) => Util.ConvertLanguage(language).LowerName();
}
