using System.Numerics;
using Game.Services.Texts;
using Game.Shell;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;

namespace Game.Data;

/// <content>Pictures, places and texts that several screens of the parade share.</content>
public sealed partial class AdventDataManager
{
    /// <summary>The best see their place, all others the share of players before them.</summary>
    private const long LastPlace = 100;

    private readonly DownloadedPictures _titles = new(static () => GameService.Instance.CDNConfig.GetAdventUrl(), isKept: false);

    public static string GetStringRank(long order, long totalUser)
    {
        if (order < 1 || totalUser < 1) return "";
        return order > LastPlace
            ? string.Create(System.Globalization.CultureInfo.InvariantCulture, $"{(float)order * 100 / totalUser:F2}%")
            : LocalText.GetStringFormat("Advent_Ranking_Rank", order);
    }

    /// <summary>Puts a boss or somebody else where the table wants them.</summary>
    public static void SetSpinePosition(SkeletonGraphic sg, int positionId)
    {
        if (Tables.AdventSpinePositionRepository.Get(positionId) is not { } place) return;
        sg.Transform.AnchoredPosition = new Vector2(place.PosX, place.PosY);
        sg.Transform.Scale = new Vector2(place.Horizontal ? -place.Scale : place.Scale, place.Scale);
        if (!string.IsNullOrEmpty(place.StartAnimation)) sg.Play(place.StartAnimation);
    }

    /// <summary>The name of the parade that the player looks at, as it stands on its posters.</summary>
    public Task LoadLogo(Image img) => LoadTitleImg(img, $"advent_title_logo_{CurrentAdventData?.AdventType.LowerName()}");

    public Task LoadTitleImg(Image? img, string? imgName) => _titles.Show(img, imgName);
}
