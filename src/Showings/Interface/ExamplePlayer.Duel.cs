/*
 * Fills the guild duel content with opponents taken from the shared list of attackers and hands it
 * back to the caller.
 */
using Game.Features.GuildDuels;
using Game.Ui;
using QvApiModels.Guild.Duel;

namespace Showings.Interface;

/// <content>Friends to duel.</content>
internal static partial class ExamplePlayer
{
    /// <summary>
    /// Gives at most count opponents, fewer if the list is shorter. User ids start at 2, and power
    /// falls by 1035 a place, from 12480 to 7305 for the sixth.
    /// </summary>
    internal static GuildDuelContent FillDuel(int count = 6)
    {
        var duel = ContentBase.OfScene<GuildDuelContent>();
        duel.SetData(new GuildDuelResponse
        {
            GuildId = GuildId,
            DuelUsers = [.. Attackers.Take(count).Select(static (name, place) => new GuildDuelUser
            {
                UserId = place + 2,
                NickName = name,
                ThumbnailMetaId = 1001 + (place * 3),
                FrameMetaId = place + 1,
                BattlePower = 12480 - (place * 1035),
                CostumedHeroes = [.. Enumerable.Range(0, 5).Select(slot => Fighter(place, slot, 1))],
            })],
        });
        return duel;
    }
}
