using System.Globalization;
using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvMetaTable.Defines;

namespace Game.Ui.Rows.Rankings;

/// <summary>A place in a ranking. The first three have medals and grounds of their own metal, and so has the player's own place.</summary>
public abstract class RankingListItemBase : ListItem
{
    private const string OwnGround = "common_list_rank_mine";
    private const string OwnMark = "common_rank_mark_mine";

    [Bind] private GameObject _go;
    [Bind] private Image _imgBg;
    [Bind] private Image _imgHighRank;
    [Bind] private GameObject _goLowRank;
    [Bind] private Image _imgLowRank;
    [Bind] private Text _txtLowRank;
    [Bind] private Text _txtLowRankMy;

    /// <summary>Rims for the scores of the first three, in the metals of their medals. Their letters are dark, and a wide rim would blur them.</summary>
    protected static IReadOnlyList<TextMaterial> HighRankScoreRims { get; } =
        [.. new[] { "f5e1aa", "b4bec3", "dc966e" }.Select(static metal => new TextMaterial { Outline = UIUtils.StringToColor(metal), OutlineWidth = 1.5f })];

    public bool IsActive => _go.ActiveSelf;

    public void SetActive(bool active) => _go.SetActive(active);

    /// <summary>Shows medal, mark and ground. Returns whether it is a medal.</summary>
    protected bool ShowRank(RankingListItemDataBase data)
    {
        bool isHigh = data is { IsNone: false, Type: ValueConfigType.Constant, Rank: >= 1 and <= 3 };
        _imgHighRank.GameObject.SetActive(isHigh);
        _goLowRank.SetActive(!isHigh);
        if (isHigh)
        {
            _imgHighRank.Sprite = AtlasService.GetRankMark(data.Rank);
            _imgBg.Sprite = AtlasService.GetRankListBg(data.Rank);
            return true;
        }

        // Several places together may end with the third one, and still have no medal.
        long plain = Math.Max(data.Rank, 4);
        _imgLowRank.Sprite = data.IsMine ? AtlasService.GetCommon(OwnMark) : AtlasService.GetRankMark(plain);
        _imgBg.Sprite = data.IsMine ? AtlasService.GetCommon(OwnGround) : AtlasService.GetRankListBg(plain);
        _txtLowRank.GameObject.SetActive(!data.IsMine);
        _txtLowRankMy.GameObject.SetActive(data.IsMine);
        return false;
    }

    /// <summary>For rankings in which the player's own row stands out wherever it is.</summary>
    protected void ShowOwnGround() => _imgBg.Sprite = AtlasService.GetCommon(OwnGround);

    /// <summary>Words for a place, such as "No. 11-30". They are too long for the ring, which is for a single number.</summary>
    protected void ShowRankText(string text)
    {
        _imgLowRank.GameObject.SetActive(false);
        _txtLowRank.Value = _txtLowRankMy.Value = text;
    }

    /// <summary>The place as a number, or that there is none yet. Four digits would lie over the ring.</summary>
    protected void ShowRankText(long rank)
    {
        ShowRankText(rank < 1 ? LocalText.GetString("Rank_Not_Play") : rank.ToString(CultureInfo.InvariantCulture));
        _imgLowRank.GameObject.SetActive(rank < 1000);
    }

    public class RankingListItemDataBase : ListItemData
    {
        public bool IsMine { get; set; }

        /// <summary>The player has no place yet.</summary>
        public bool IsNone { get; set; }

        /// <summary>The place, or the last one of several that belong together.</summary>
        public long Rank { get; set; }

        /// <summary>Whether the rank is a place, or a share of all players.</summary>
        public ValueConfigType Type { get; set; } = ValueConfigType.Constant;
    }
}
