/*
 * Pairs a user id with a score for the search log's lists.
 */
namespace QvApiModels.Logs.Mq.League;

/// <summary>Travels in <see cref="TopHonorSearchOpponentLog"/>.</summary>
public sealed class UserIdScore
{
    /// <summary>
    /// Declared explicitly because the constructor below suppresses the implicit parameterless one.
    /// </summary>
    public UserIdScore()
    {
    }

    public UserIdScore(long userId, long score)
    {
        UserId = userId;
        Score = score;
    }

    public long UserId { get; set; }
    public long Score { get; set; }
}
