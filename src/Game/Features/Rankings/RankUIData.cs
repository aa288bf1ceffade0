using System.Globalization;
using Game.Services.Texts;
using Game.Shell;
using QvMetaTable.Defines;
using QvMetaTable.Tables;

namespace Game.Features.Rankings;

/// <summary>Somebody on one of the boards.</summary>
/// <param name="Board">What the board is about.</param>
/// <param name="Order">The place. Below 1 for somebody who has none.</param>
/// <param name="DescriptionValue">A stage, a score or a number of wins.</param>
public sealed record RankUIData(
    RankingCategoryData Board, long UserId, string Nickname, int Order, int ProfileMetaId, int FrameMetaId, int FlagMetaId, int TitleMetaId, long DescriptionValue)
{
    public bool IsMine => UserId == GameService.Instance.DataManager.User.UserId;

    /// <summary>How far they have come, in words.</summary>
    public string Description
    {
        get
        {
            if (DescriptionValue < 1) return LocalText.GetString("Rank_No_Get_Score");
            if (Board.RankingCategory != RankingCategory.RankingCampaign)
                return LocalText.GetStringFormat(Board.SubstanceStringId, DescriptionValue.ToString("n0", CultureInfo.InvariantCulture));
            return GameService.Instance.MetaTableManager.CampaignRepository.Get((int)DescriptionValue) is { } stage
                ? LocalText.GetStringFormat(Board.SubstanceStringId, stage.Chapter, stage.Stage)
                : "";
        }
    }
}
