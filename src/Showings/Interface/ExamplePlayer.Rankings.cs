/*
 * Builds one ranking board for each ranking category, with nine neighbours and the player's own
 * row, and returns them all. Before that it stores the first-clear stages and the already received
 * rewards in the ranking manager.
 */
using Game.Features.Rankings;
using Game.Shell;
using QvApiModels.Campaign;
using QvMetaTable.Defines;

namespace Showings.Interface;

/// <content>Some neighbours on the ranking board, and who was first where.</content>
internal static partial class ExamplePlayer
{
    private static readonly string[] Neighbours = ["Marigold", "MissHattie", "Anvil Andy", "FlukeFan", "NightOwl", "Barley22", "Saltbeard", "Button", "Grumbleweed of the Lower Meadow"];

    public static List<RankingBoard> Boards()
    {
        var game = GameService.Instance;
        int[] faces = [.. game.MetaTableManager.UserThumbnailRepository.GetValues().Select(static row => row.Id)];
        int[] frames = [.. game.MetaTableManager.UserFrameRepository.GetValues().Select(static row => row.Id)];
        int[] flags = [.. game.MetaTableManager.UserFlagRepository.GetValues().Select(static row => row.Id)];
        int[] titles = [.. game.MetaTableManager.UserTitleRepository.GetValues().Select(static row => row.Id)];
        // Stages 2000010 to 2000040 each get a first winner, and the first two are already
        // received. Indexes 1 to 4 are used without wrapping, so five faces and five frames are
        // needed.
        game.DataManager.Ranking.SetCampaignRankingRewardData(new StageFirstClearResponse
        {
            FirstClearStages = [.. Enumerable.Range(1, 4).Select(i => new FirstClearStage { StageId = 2000000 + (10 * i), Nickname = Neighbours[i], ThumbnailMetaId = faces[i], FrameMetaId = frames[i] })],
            ReceiveStageIds = [2000010, 2000020],
        });
        return [.. game.MetaTableManager.RankingCategoryRepository.GetValues().Select((row, board) =>
        {
            // Campaign boards rank by a stage id, the others by a score. Place 0 gives 2000060 or
            // 8420, and the player at place 20 gets 2000040 or 2200, below all neighbours.
            long ValueAt(int place) => row.RankingCategory == RankingCategory.RankingCampaign ? 2000060 - place : 8420 - (311 * place);
            // Adding the board's index shifts the pictures along, so a name looks different from
            // board to board, and the remainder keeps short tables in range. The ids run from -1
            // down to -9, apart from positive user ids.
            var ranks = Neighbours.Select((name, i) => new RankUIData(
                row, -1 - i, name, i + 1, faces[(i + board) % faces.Length], frames[(i + board) % frames.Length], flags[(i + board) % flags.Length], titles[(i + board) % titles.Length], ValueAt(i)));
            return new RankingBoard(row, [.. ranks], new RankUIData(row, game.DataManager.User.UserId, "Juno", 1204, faces[0], frames[0], 0, 0, ValueAt(20)));
        })];
    }
}
