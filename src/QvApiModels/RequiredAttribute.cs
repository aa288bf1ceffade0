namespace QvApiModels;

/// <summary>Marks a member that the server cannot do without. Neither writing nor reading checks it.</summary>
[AttributeUsage(AttributeTargets.Property | AttributeTargets.Field)]
public sealed class RequiredAttribute : Attribute;
