using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using QvEngine.Layouts;

namespace Showings;

/// <summary>Lets layouts name the classes of the examples as soon as somebody uses one of them. Players never do, so that they never load them.</summary>
internal static class LayoutClasses
{
    [ModuleInitializer]
    [SuppressMessage("Usage", "CA2255", Justification = "Examples are reached by many doors, and each would have to think of it.")]
    internal static void Register() => LayoutLibrary.Register(typeof(LayoutClasses).Assembly);
}
