namespace QvEngine.Layouts;

/// <summary>A component that arranges its parts once when its layout is read, so that no copy has to do it again.</summary>
internal interface IBuilt
{
    void OnBuilt();
}
