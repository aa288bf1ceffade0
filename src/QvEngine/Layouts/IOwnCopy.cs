namespace QvEngine.Layouts;

/// <summary>A component that must take over more than its open properties when its object is copied.</summary>
internal interface IOwnCopy
{
    void CopyFrom(Component template, PartMap parts);
}
