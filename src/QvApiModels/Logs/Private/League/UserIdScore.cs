/*
 * Pairs a user id with a score.
 */
namespace QvApiModels.Logs.Private.League;

/// <summary>An entry of <see cref="TopHonorSearchOpponentLog"/>.</summary>
public sealed class UserIdScore
{
    /// <summary>
    /// Needed because the constructor below suppresses the implicit one, so object initializers
    /// would not compile.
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

    public override string ToString() => TextForm.WithCommas(this);
}
