/*
 * Adds to the shared row the id that JoinIdRequest sends back.
 */
namespace QvApiModels.Guild;

/// <summary>An applicant's row.</summary>
public sealed class ListGuildUserJoining : ListGuildUser
{
    public long JoinId { get; set; }
}
