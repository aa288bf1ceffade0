namespace QvMetaTable.Defines;

/// <summary>The two contests for the top honor.</summary>
public enum TopHonorType
{
    TopHonorLeague = 0,
    TopHonorTournament = 1,
}
